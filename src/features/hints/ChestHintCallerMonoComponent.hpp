#pragma once

#include "features/hints/HintCaller.hpp"
#include "features/hints/IChestHintCaller.hpp"

namespace Features::Hints {

class ChestHintCallerMonoComponent final : public HintCaller, public IChestHintCaller {
public:
    void SetChest(Rewards::MainRewardType chestType, std::optional<int> kingdom) override {
        _chestType = chestType;
        _kingdom = kingdom;
    }

private:
    void HintShow() override;

    Rewards::MainRewardType _chestType = Rewards::MainRewardType::None;
    std::optional<int> _kingdom;
    BOOST_DESCRIBE_CLASS(ChestHintCallerMonoComponent, (), (), (), (_chestType))
};

}
