#include "savesystem/SaveLoadServiceBase.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/tasks/RealSeconds.hpp"
#include "logging/Log.hpp"

namespace SaveSystem {

using namespace engine;

namespace {

constexpr int readAttempts = 3;
constexpr double secondsBetweenAttempts = 0.1;

}

Task<std::optional<std::string>> SaveLoadServiceCore::LoadDataFromNakama() {
    BackEnd::INakamaRequests& requests = _nakamaService->Requests();
    for (int attempt = 1;; ++attempt) {
        try {
            auto text = co_await requests.ReadStorageObjects(_collectionName, _saveKey);
            if (!text && MustExist(requests))
                throw BackEnd::StorageReadError(std::string(_collectionName) + " " + _saveKey +
                                                " is missing, though the player is known");
            co_return text;
        } catch (const BackEnd::StorageReadError&) {
            if (attempt == readAttempts)
                throw;
        }
        co_await RealSeconds(secondsBetweenAttempts * attempt);
    }
}

Task<> SaveLoadServiceCore::SaveToServer() {
    if (!_isLoaded) {
        Log::Network::Warn("{}_{} is not saved, since it was not loaded yet", _collectionName, _saveKey);
        co_return;
    }
    std::string text = PrepareText();
    if (_writesUnderway == 0 && _storedText == text)
        co_return;
    _storedText.clear();
    ++_writesUnderway;
    const AtEnd written([this] { --_writesUnderway; });
    co_await _nakamaService->Requests().WriteStorageObjects(text, _collectionName, _saveKey, _turn);
    if (_writesUnderway == 1) // the last one, since they arrive in their order
        _storedText = std::move(text);
}

Task<> SaveLoadServiceCore::DeleteFromServer() {
    Log::Network::Info("Delete save for {}_{}", _collectionName, _saveKey);
    _storedText.clear();
    co_await _nakamaService->Requests().DeleteStorageObjects(_collectionName, _saveKey);
}

}
