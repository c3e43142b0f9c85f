#pragma once

#include "features/blackjack/panel/BlackJackRulesRewardView.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::BlackJack {

class BlackJackRulesPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::SceneObject> BetsTitle;
    std::vector<engine::Ref<BlackJackRulesRewardView>> RuleViews;

private:
    BOOST_DESCRIBE_CLASS(BlackJackRulesPanel, (), (BetsTitle, RuleViews), (), ())
};

}
