#pragma once

#include "backend/INakamaService.hpp"
#include "engine/base/Registry.hpp"
#include "engine/reflection/JsonText.hpp"
#include "engine/scopes/Inject.hpp"

#include <concepts>
#include <memory>

namespace SaveSystem {

// Takes a feature's fields out of a stored object. None when nothing is stored any more.
template <class T>
class ISaveReader {
public:
    virtual ~ISaveReader() = default;
    virtual void ReadSave(const T* data) = 0;
};

// Puts a feature's fields into the object that is about to be stored.
template <class T>
class ISaveWriter {
public:
    virtual ~ISaveWriter() = default;
    virtual void WriteSave(T& saveData) = 0;
};

// Who reads and writes some fields of a stored object; one of the two may be missing.
template <class T>
struct FieldsOwner {
    ISaveReader<T>* Reader = nullptr;
    ISaveWriter<T>* Writer = nullptr;
};

class ISaveLoadService {
public:
    virtual ~ISaveLoadService() = default;
    // Ends when the server keeps this state. Saves keep their order, but for those of a record with a Turn of
    // its own.
    virtual engine::Task<> Save() = 0;
    // Adds this state to the next batch of the server's changes: what it tells is stored with what has
    // happened, or neither is.
    virtual void SaveInBatch() = 0;
    // Hands the loaded object to all its readers.
    virtual void Load() = 0;
    virtual engine::Task<> Clear() = 0;
    virtual engine::Task<> InitializeAndLoad() = 0;
    virtual void RewriteExistSaveData() = 0;
};

// The same for a known record. Whoever owns some of its fields registers with it, and owns them until the
// returned value goes:
//     _subscriptions += _giftsSaveLoadService->Register(*this);
template <class T>
class ISaveLoadServiceOf : public virtual ISaveLoadService {
public:
    template <class Subject>
        requires std::derived_from<Subject, ISaveReader<T>> || std::derived_from<Subject, ISaveWriter<T>>
    [[nodiscard]] engine::Subscription Register(Subject& subject) {
        FieldsOwner<T> owner;
        if constexpr (std::derived_from<Subject, ISaveReader<T>>)
            owner.Reader = &subject;
        if constexpr (std::derived_from<Subject, ISaveWriter<T>>)
            owner.Writer = &subject;
        return AddOwner(owner);
    }
    using ISaveLoadService::Load;
    // For a reader that came after the object was loaded.
    virtual void Load(ISaveReader<T>& reader) = 0;

protected:
    virtual engine::Subscription AddOwner(FieldsOwner<T> owner) = 0;
};

// What all save services share, whatever they store.
class SaveLoadServiceCore : public engine::Object, public virtual ISaveLoadService {
public:
    void SaveInBatch() override;

protected:
    SaveLoadServiceCore(const char* collectionName, const char* saveKey,
                        Foundation::Turn turn = Foundation::Turn::InOrder)
        : _collectionName(collectionName),
          _saveKey(saveKey),
          _turn(turn) {}

    // The stored text, none when nothing is stored. A read that goes on failing raises an error, so that
    // defaults never take the place of progress.
    engine::Task<std::optional<std::string>> LoadDataFromNakama();
    // Whether this player's object can only be absent by a fault.
    virtual bool MustExist(const BackEnd::INakamaRequests&) const { return false; }
    // Ends when the server has it. What it keeps already is not sent again.
    engine::Task<> SaveToServer();
    engine::Task<> DeleteFromServer();
    virtual std::string PrepareText() = 0;

    bool _isLoaded = false;
    std::string _storedText; // as the server has it; none while it is written or unknown

private:
    // None before it was read.
    std::optional<std::string> TextToSave();

    const char* _collectionName;
    const char* _saveKey;
    Foundation::Turn _turn;
    int _writes = 0;
    engine::Inject<BackEnd::INakamaService> _nakamaService;
};

// Keeps one stored object of the player. Features own its fields: each takes its own when the object is
// loaded and gives them back when it is saved. A save always replaces the whole object, so nothing is written
// before it was read.
template <class T>
class SaveLoadServiceBase : public SaveLoadServiceCore, public virtual ISaveLoadServiceOf<T> {
public:
    using SaveLoadServiceCore::SaveLoadServiceCore;

    // None before the first load and after Clear.
    const T* LoadedData() const { return _loadedData.get(); }

    engine::Task<> Save() override { return SaveToServer(); }
    void Load() override {
        for (const auto& [number, owner] : _owners.All())
            if (owner.Reader && _owners.Contains(number))
                owner.Reader->ReadSave(_loadedData.get());
    }
    void Load(ISaveReader<T>& reader) override { reader.ReadSave(_loadedData.get()); }
    engine::Task<> Clear() override {
        co_await DeleteFromServer();
        _loadedData = nullptr;
    }
    engine::Task<> InitializeAndLoad() override {
        const auto text = co_await LoadDataFromNakama();
        _loadedData = std::make_unique<T>(text ? ReadText(*text) : T{});
        _storedText = text ? WriteText(*_loadedData) : "";
        _isLoaded = true;
        Load();
    }
    void RewriteExistSaveData() override { _loadedData = std::make_unique<T>(PrepareDataForSave()); }

protected:
    T PrepareDataForSave() {
        T data{};
        for (const auto& [number, owner] : _owners.All())
            if (owner.Writer && _owners.Contains(number))
                owner.Writer->WriteSave(data);
        return data;
    }
    // For a stored object that holds more than the record.
    virtual T ReadText(const std::string& text) { return engine::FromJsonText<T>(text); }
    virtual std::string WriteText(const T& data) { return engine::ToJsonText(data); }

private:
    std::string PrepareText() override { return WriteText(PrepareDataForSave()); }
    engine::Subscription AddOwner(FieldsOwner<T> owner) override { return _owners.Add(_nextOwner++, owner); }

    std::unique_ptr<T> _loadedData;
    engine::Registry<int, FieldsOwner<T>> _owners; // by the order in which they came
    int _nextOwner = 0;
};

}
