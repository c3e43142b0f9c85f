#pragma once

#include "features/boosters/BoosterDataLoader.hpp"
#include "features/boosters/BoosterService.hpp"
#include "features/boosters/IBuildersRushService.hpp"

namespace Features::Boosters {

class BuildersRushService final : public BoosterService, public IBuildersRushService {
public:
    BuildersRushService() : BoosterService(BoosterType::BuildersRush) {}

    int GetDiscount(int buildingIndex) const override;
    float GetPriceMultiplier(int buildingIndex) const override {
        return float(GetDiscount(buildingIndex)) / -100 + 1;
    }
    engine::Event<>& OnCanceled() override { return _canceled; }

private:
    void Begin(const Rewards::BoosterReward& reward) override {
        _buildersRushData = _boosterDataLoader->TypeOf<BuildersRushTypeContainer>(BoosterType::BuildersRush,
                                                                                  reward.BoosterTypeName);
        Container().BindInstance(_buildersRushData); // for the panel
    }
    void End() override { _canceled.Raise(); }

    BuildersRushTypeData _buildersRushData;
    engine::Event<> _canceled;
    engine::Inject<BoosterDataLoader> _boosterDataLoader;
};

}
