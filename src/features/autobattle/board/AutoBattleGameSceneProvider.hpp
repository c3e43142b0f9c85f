#pragma once

#include "boot/modes/SceneService.hpp"
#include "engine/ui/Canvas.hpp"
#include "features/autobattle/board/AutoBattleBetView.hpp"
#include "features/autobattle/board/AutoBattleDamageNumber.hpp"
#include "features/autobattle/board/AutoBattleDeckView.hpp"
#include "features/autobattle/board/AutoBattleLevelView.hpp"
#include "features/autobattle/board/AutoBattlePlaceHolderBlocker.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"

namespace Features::AutoBattle {

// The board, as large as the screen: a step of the mountain, three card slots, the deck.
class AutoBattleGameSceneProvider final : public Boot::GameSceneComponentsProvider {
public:
    engine::Ref<engine::Canvas> Canvas;
    engine::Ref<engine::RectTransform> Board; // what shakes
    engine::Ref<engine::RectTransform> LevelRoot;
    std::vector<engine::Ref<AutoBattlePlaceHolderBlocker>> PlayerCardTargets;
    engine::Ref<engine::RectTransform> CardsRoot, CardAttackTarget;
    engine::Ref<AutoBattleDeckView> AttackDeck;
    engine::Ref<AutoBattleBetView> MultiplierSpins;
    engine::Ref<Ui::DateTimeCounterViewTextMonoComponent> TimeLeft;
    engine::Ref<AutoBattleDamageNumber> EnemyDamageNum;
    engine::Ref<engine::Image> DarkScreen, Combination;

private:
    BOOST_DESCRIBE_CLASS(AutoBattleGameSceneProvider, (),
                         (Canvas, Board, LevelRoot, PlayerCardTargets, CardsRoot, CardAttackTarget,
                          AttackDeck, MultiplierSpins, TimeLeft, EnemyDamageNum, DarkScreen, Combination),
                         (), ())
};

}
