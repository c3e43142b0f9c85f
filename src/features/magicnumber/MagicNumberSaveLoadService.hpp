#pragma once

#include "features/globalevents/IGameContentEntityNotifyDataProvider.hpp"
#include "features/magicnumber/MagicNumberNakamaSaveLoadService.hpp"

namespace Features::MagicNumber {

// The record of one run.
class MagicNumberSaveLoadService final : public engine::Object,
                                         public GlobalEvents::IGameContentEntityNotifyDataProvider,
                                         public SaveSystem::ISaveReader<MagicNumberStorageData>,
                                         public SaveSystem::ISaveWriter<MagicNumberStorageData> {
public:
    MagicNumberSaveData& SaveData() { return _saveData; }
    // Begins a new record, unless there is one of this run.
    void StartRun(const std::string& id);
    engine::Task<> Save() { return _storage->Save(); }

    engine::Task<> ConfirmOpenWindow() override;
    GlobalEvents::GameContentEntityNotifyData GetNotify() const override {
        return _saveData.GameContentEntityNotifyData;
    }
    void ReadSave(const MagicNumberStorageData* data) override {
        _saveData = data ? data->MagicNumberSaveData : MagicNumberSaveData();
    }
    void WriteSave(MagicNumberStorageData& data) override { data.MagicNumberSaveData = _saveData; }

private:
    MagicNumberSaveData _saveData;
    engine::Inject<MagicNumberNakamaSaveLoadService> _storage;
};

}
