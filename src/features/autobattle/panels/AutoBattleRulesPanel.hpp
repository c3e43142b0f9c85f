#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::AutoBattle {

enum class AutoBattleRulesViewType { OneSword, TwoSword, Coin, ComboOneSword, ComboTwoSword, ComboCoins };
BOOST_DESCRIBE_ENUM(AutoBattleRulesViewType, OneSword, TwoSword, Coin, ComboOneSword, ComboTwoSword,
                    ComboCoins)

// What each card brings at the bet that is chosen now.
class AutoBattleRulesPanel final : public Ui::PanelBase {
public:
    std::map<AutoBattleRulesViewType, engine::Ref<engine::Text>> RuleViews;
    engine::Ref<engine::Text> MultiplierText;
    engine::Ref<engine::Image> Bet;
    engine::SpriteHandle DefaultIcon, MaxIcon; // of the bet

private:
    BOOST_DESCRIBE_CLASS(AutoBattleRulesPanel, (), (RuleViews, MultiplierText, Bet, DefaultIcon, MaxIcon), (),
                         ())
};

}
