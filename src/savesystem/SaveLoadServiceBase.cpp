#include "savesystem/SaveLoadServiceBase.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "logging/Log.hpp"

namespace SaveSystem {

using namespace engine;

namespace {

constexpr int readAttempts = 3;
constexpr int writeAttempts = 3;
constexpr double secondsBetweenAttempts = 0.1;

}

Task<std::optional<std::string>> SaveLoadServiceCore::LoadDataFromNakama() {
    for (int attempt = 1;; ++attempt) {
        auto text = co_await _nakamaService->Requests().ReadStorageObjects(_collectionName, _saveKey);
        if (text || attempt == readAttempts)
            co_return text;
        if (attempt > 1)
            co_await Seconds(secondsBetweenAttempts);
    }
}

Task<> SaveLoadServiceCore::SaveToServer() {
    if (!_isLoaded) {
        Log::Network::Warn("{}_{} is not saved, since it was not loaded yet", _collectionName, _saveKey);
        co_return;
    }
    for (int attempt = 1; attempt <= writeAttempts; ++attempt) {
        if (co_await _nakamaService->Requests().WriteStorageObjects(PrepareText(), _collectionName, _saveKey))
            co_return;
        co_await Seconds(secondsBetweenAttempts * attempt);
    }
}

Task<> SaveLoadServiceCore::DeleteFromServer() {
    Log::Network::Info("Delete save for {}_{}", _collectionName, _saveKey);
    co_await _nakamaService->Requests().DeleteStorageObjects(_collectionName, _saveKey);
}

}
