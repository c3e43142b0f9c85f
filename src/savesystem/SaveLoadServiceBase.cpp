/*
 * Reads and writes one stored object for the save services, which supply its text through
 * PrepareText. Until a load has set _isLoaded, both ways of saving stop with a warning.
 * _storedText remembers what the server is known to hold, so that an unchanged save is skipped,
 * and _writes tells a finished write whether a newer one has begun since.
 */
#include "savesystem/SaveLoadServiceBase.hpp"

#include "backend/StoragePayload.hpp"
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
            // An absence that cannot be right counts as a failed read and is tried again like one.
            if (!text && MustExist(requests))
                throw BackEnd::StorageReadError(std::string(_collectionName) + " " + _saveKey +
                                                " is missing, though the player is known");
            co_return text;
        } catch (const BackEnd::StorageReadError&) {
            if (attempt == readAttempts)
                throw;
        }
        // Waits 0.1 and then 0.2 seconds; the third failure leaves by the throw above. The wait
        // stands outside the handler because C++ allows no co_await in a catch block.
        co_await RealSeconds(secondsBetweenAttempts * attempt);
    }
}

std::optional<std::string> SaveLoadServiceCore::TextToSave() {
    if (_isLoaded)
        return PrepareText();
    Log::Network::Warn("{}_{} is not saved, since it was not loaded yet", _collectionName, _saveKey);
    return std::nullopt;
}

Task<> SaveLoadServiceCore::SaveToServer() {
    std::optional<std::string> text = TextToSave();
    if (!text || _storedText == *text)
        co_return;
    // If the write fails, the text stays unknown and the next save sends it even when nothing has
    // changed.
    _storedText.clear();
    const int write = ++_writes;
    co_await _nakamaService->Requests().WriteStorageObjects(*text, _collectionName, _saveKey, _turn);
    if (write == _writes) // the last one, since they arrive in their order
        _storedText = std::move(*text);
}

void SaveLoadServiceCore::SaveInBatch() {
    const std::optional<std::string> text = TextToSave();
    if (!text)
        return;
    _storedText.clear(); // the server may refuse the batch
    // Keeps a direct write that is still under way from setting _storedText to its older text when
    // it ends.
    ++_writes;
    _nakamaService->BatchRequests().CollectToBatch(
        BackEnd::RpcName::WriteObject, BackEnd::StoragePayload(_collectionName, _saveKey, *text));
}

Task<> SaveLoadServiceCore::DeleteFromServer() {
    Log::Network::Info("Delete save for {}_{}", _collectionName, _saveKey);
    _storedText.clear();
    co_await _nakamaService->Requests().DeleteStorageObjects(_collectionName, _saveKey);
}

}
