#pragma once

#include "features/autobattle/battle/AutoBattleSaveData.hpp"
#include "features/globalevents/RunSaveLoadService.hpp"

namespace Features::AutoBattle {

// The stored object.
class AutoBattleNakamaSaveLoadService final : public GlobalEvents::RunSaveLoadService<AutoBattleStorageData> {
public:
    AutoBattleNakamaSaveLoadService() : RunSaveLoadService("Event", "AutoBattle") {}
};

// Keeps the battle. Whoever changes it saves it then.
class AutoBattleSaveLoadService final : public engine::Object,
                                        public SaveSystem::ISaveReader<AutoBattleStorageData>,
                                        public SaveSystem::ISaveWriter<AutoBattleStorageData> {
public:
    AutoBattleSaveData& Battle() { return _battle; }
    engine::Task<> Save() { return _storage->Save(); }
    // Goes back to what was there before a change; the list of rewards is its own again.
    void Restore(AutoBattleSaveData earlier) { _battle = std::move(earlier); }
    AutoBattleSaveData Copy() const;

    void ReadSave(const AutoBattleStorageData* data) override;
    void WriteSave(AutoBattleStorageData& data) override { data.AutoBattleSaveData = _battle; }

private:
    AutoBattleSaveData _battle;
    engine::Inject<AutoBattleNakamaSaveLoadService> _storage;
};

}
