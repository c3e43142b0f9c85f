#pragma once

#include "features/globalevents/RunRecord.hpp"
#include "features/plinko/rules/PlinkoLadder.hpp"
#include "features/plinko/rules/PlinkoNakamaSaveLoadService.hpp"
#include "features/plinko/rules/PlinkoTables.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/IMergerRewardsService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"
#include "rewards/wallet/Account.hpp"

namespace Features::Plinko {

// How far the player has come in this run: tickets, prizes and the bag of what he has won.
class PlinkoDataService final : public GlobalEvents::RunRecord<PlinkoSaveData, &PlinkoSaveData::ID>,
                                public SaveSystem::ISaveReader<PlinkoStorageData>,
                                public SaveSystem::ISaveWriter<PlinkoStorageData> {
public:
    // Before anything else is asked for.
    void Initialize(PlinkoDefinitionData run, PlinkoTables tables);
    const PlinkoTables& Tables() const { return _tables; }
    const std::string& PlinkoType() const { return _run.PlinkoType; }

    // The current stage's prizes, from the tables.
    void SetupProgressRewards();
    bool HasNextStage() const;
    // In this run nothing can be won with tickets any more.
    bool AreAllPrizesWon() const { return PlinkoLadder::IsComplete(_saveData) && !HasNextStage(); }
    // Takes the tickets along that the last prize has left.
    void EnterNextStage();

    // Under which the balls of the last drop are taken, once, however often that is asked for.
    Foundation::MetaData ReasonOfDrop(std::string_view name) const;
    // Gives them back when the ball can't fall to its end any more.
    engine::Task<> ReturnDrop(engine::Share<Rewards::Account> balls);

    // Hands everything in the bag to the give-out, which pays each reward once, whatever is saved of this.
    void GiveOutBag();

    engine::Task<> Save() override { return _storage->Save(); }
    void ReadSave(const PlinkoStorageData* data) override;
    void WriteSave(PlinkoStorageData& data) override;

private:
    std::vector<PlinkoProgressRewardData> PrizesOfStage() const;
    // The table may have got longer since the stage began.
    void AddNewPrizes();

    PlinkoDefinitionData _run;
    PlinkoTables _tables;
    engine::Inject<PlinkoNakamaSaveLoadService> _storage;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Rewards::IMergerRewardsService> _merger;
};

}
