#pragma once

#include "rewards/lucky/ILuckyService.hpp"
#include "savesystem/PlayerGlobalSaveData.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

namespace Rewards {

// Keeps the luck that did not fit into the counter, in the player's stored object.
class LuckyBag final : public engine::Object,
                       public ILuckyBag,
                       public SaveSystem::ISaveReader<SaveSystem::PlayerGlobalSaveData>,
                       public SaveSystem::ISaveWriter<SaveSystem::PlayerGlobalSaveData> {
public:
    void AddToBag(int count) override { _countLucky += count; }
    void RemoveFromBag(int count) override { _countLucky -= count; }
    int CountLucky() const override { return _countLucky; }

    void ReadSave(const SaveSystem::PlayerGlobalSaveData* data) override {
        _countLucky = data ? data->LuckyInBag : 0;
    }
    void WriteSave(SaveSystem::PlayerGlobalSaveData& saveData) override { saveData.LuckyInBag = _countLucky; }

private:
    int _countLucky = 0;
};

}
