#pragma once

#include "rewards/views/RewardViewMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::EventBar {

class EventPanel final : public Ui::PanelBase {
public:
    engine::Ref<Rewards::RewardViewMonoComponent> FinalReward;

private:
    BOOST_DESCRIBE_CLASS(EventPanel, (), (FinalReward), (), ())
};

}
