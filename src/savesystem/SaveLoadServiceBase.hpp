#pragma once

#include "backend/INakamaService.hpp"
#include "engine/reflection/JsonText.hpp"
#include "engine/scopes/Inject.hpp"

#include <algorithm>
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

class ISaveLoadService {
public:
    virtual ~ISaveLoadService() = default;
    // Reads and writes by the interfaces that the subject has.
    virtual void Register(engine::Object& subject) = 0;
    virtual void Unregister(engine::Object& subject) = 0;
    virtual engine::Task<> Save() = 0;
    virtual void Load() = 0;
    virtual void Load(engine::Object& subject) = 0;
    virtual engine::Task<> Clear() = 0;
    virtual engine::Task<> InitializeAndLoad() = 0;
    virtual void RewriteExistSaveData() = 0;
};

// What all save services share, whatever they store.
class SaveLoadServiceCore : public engine::Object, public virtual ISaveLoadService {
protected:
    SaveLoadServiceCore(const char* collectionName, const char* saveKey)
        : _collectionName(collectionName),
          _saveKey(saveKey) {}

    // The stored text, none when nothing is stored. A read that goes on failing raises an error, so that
    // defaults never take the place of progress.
    engine::Task<std::optional<std::string>> LoadDataFromNakama();
    // Whether this player's object can only be absent by a fault.
    virtual bool MustExist(const BackEnd::INakamaRequests&) const { return false; }
    // A refused write is tried again with the newest state.
    engine::Task<> SaveToServer();
    engine::Task<> DeleteFromServer();
    virtual std::string PrepareText() = 0;
    void WarnOfStranger(const engine::Object& subject, std::string_view interfaceName) const;

    bool _isLoaded = false;

private:
    const char* _collectionName;
    const char* _saveKey;
    engine::Inject<BackEnd::INakamaService> _nakamaService;
};

// Keeps one stored object of the player. Features own its fields: each takes its own when the object is
// loaded and gives them back when it is saved. A save always replaces the whole object, so nothing is written
// before it was read.
template <class T>
class SaveLoadServiceBase : public SaveLoadServiceCore {
public:
    using SaveLoadServiceCore::SaveLoadServiceCore;

    // None before the first load and after Clear.
    const T* LoadedData() const { return _loadedData.get(); }

    void Register(engine::Object& subject) override {
        if (auto* writer = dynamic_cast<ISaveWriter<T>*>(&subject))
            _saveWriters.push_back(writer);
        if (auto* reader = dynamic_cast<ISaveReader<T>*>(&subject))
            _saveReaders.push_back(reader);
    }
    void Unregister(engine::Object& subject) override {
        Remove(_saveWriters, subject, "ISaveWriter<T>");
        Remove(_saveReaders, subject, "ISaveReader<T>");
    }
    engine::Task<> Save() override { return SaveToServer(); }
    void Load() override {
        for (ISaveReader<T>* reader : std::vector(_saveReaders))
            reader->ReadSave(_loadedData.get());
    }
    void Load(engine::Object& subject) override {
        if (auto* reader = dynamic_cast<ISaveReader<T>*>(&subject))
            reader->ReadSave(_loadedData.get());
    }
    engine::Task<> Clear() override {
        co_await DeleteFromServer();
        _loadedData = nullptr;
    }
    engine::Task<> InitializeAndLoad() override {
        const auto text = co_await LoadDataFromNakama();
        _loadedData = std::make_unique<T>(text ? engine::FromJsonText<T>(*text) : T{});
        _isLoaded = true;
        Load();
    }
    void RewriteExistSaveData() override { _loadedData = std::make_unique<T>(PrepareDataForSave()); }

protected:
    T PrepareDataForSave() {
        T data{};
        for (ISaveWriter<T>* writer : std::vector(_saveWriters))
            writer->WriteSave(data);
        return data;
    }

private:
    std::string PrepareText() override { return engine::ToJsonText(PrepareDataForSave()); }
    template <class Side>
    void Remove(std::vector<Side*>& side, engine::Object& subject, std::string_view interfaceName) {
        auto* member = dynamic_cast<Side*>(&subject);
        if (!member)
            return WarnOfStranger(subject, interfaceName);
        if (const auto place = std::ranges::find(side, member); place != side.end())
            side.erase(place);
    }

    std::unique_ptr<T> _loadedData;
    std::vector<ISaveReader<T>*> _saveReaders;
    std::vector<ISaveWriter<T>*> _saveWriters;
};

}
