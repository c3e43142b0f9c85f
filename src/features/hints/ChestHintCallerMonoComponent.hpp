#pragma once

#include "features/hints/HintCaller.hpp"
#include "features/hints/IChestHintCaller.hpp"

namespace Features::Hints {

class ChestHintCallerMonoComponent final : public HintCaller, public IChestHintCaller {
public:
    void SetChestType(Rewards::MainRewardType chestType) override { _chestType = chestType; }

private:
    void HintShow() override;
    Rewards::MainRewardType _chestType = Rewards::MainRewardType::None;
    BOOST_DESCRIBE_CLASS(ChestHintCallerMonoComponent, (), (), (), (_chestType))
};

}
