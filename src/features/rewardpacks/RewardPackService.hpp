#pragma once

#include "features/rewardpacks/IRewardPackService.hpp"
#include "features/rewardpacks/RewardPackNakamaSaveLoadService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::RewardPacks {

class RewardPackService final : public engine::Object,
                                public IRewardPackService,
                                public SaveSystem::ISaveReader<RewardPackStorageData>,
                                public SaveSystem::ISaveWriter<RewardPackStorageData> {
public:
    Rewards::SharedReward Get(const std::string& gameContentId) const override;
    engine::Task<> ConfirmRewardPack(std::string gameContentId) override;
    void Construct(RewardPackData rewardPackData) override { _rewardPackData = std::move(rewardPackData); }

    void ReadSave(const RewardPackStorageData* data) override;
    void WriteSave(RewardPackStorageData& saveData) override { saveData.RewardPackSaveData = _data; }

private:
    RewardPackData _rewardPackData;
    RewardPackSaveData _data;
    engine::Inject<RewardPackNakamaSaveLoadService> _saveLoadService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardFactory;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
};

}
