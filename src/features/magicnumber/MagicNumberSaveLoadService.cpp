#include "features/magicnumber/MagicNumberSaveLoadService.hpp"

namespace Features::MagicNumber {

void MagicNumberSaveLoadService::StartRun(const std::string& id) {
    if (_saveData.MagicNumberSaveID != id)
        _saveData = {.MagicNumberSaveID = id,
                     .GameContentEntityNotifyData = _saveData.GameContentEntityNotifyData};
}

engine::Task<> MagicNumberSaveLoadService::ConfirmOpenWindow() {
    if (std::exchange(_saveData.GameContentEntityNotifyData.FirstTimeOpenedWindow, true))
        return {};
    return Save();
}

}
