#pragma once

#include "boot/modes/SceneService.hpp"
#include "engine/ui/Canvas.hpp"
#include "features/autobattle/board/AutoBattleCombineCardsAnimationHandler.hpp"
#include "features/autobattle/board/AutoBattleDamageNumAnimationMonoComponent.hpp"
#include "features/autobattle/board/AutoBattleGameDeckViewMonoComponent.hpp"
#include "features/autobattle/board/AutoBattleLevelProvider.hpp"
#include "features/autobattle/board/AutoBattleMultiplySpinView.hpp"
#include "features/autobattle/board/AutoBattlePlaceHolderBlocker.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"

namespace Features::AutoBattle {

// The board, as large as the screen: a step of the mountain, three card slots, the deck.
class AutoBattleGameSceneProvider final : public Boot::GameSceneComponentsProvider {
public:
    engine::Ref<engine::Canvas> Canvas;
    engine::Ref<engine::RectTransform> Board; // what shakes
    engine::Ref<engine::RectTransform> LevelRoot;
    engine::Curve TransitCurve, FogCurve; // of the way from one level to the next
    std::vector<engine::Ref<AutoBattlePlaceHolderBlocker>> PlayerCardTargets;
    engine::Ref<engine::RectTransform> CardsRoot, CardAttackTarget;
    engine::Ref<AutoBattleGameDeckViewMonoComponent> AttackDeck;
    engine::Ref<AutoBattleMultiplySpinView> MultiplierSpins;
    engine::Ref<engine::SceneObject> MultiplierSpinsNotifyTarget;
    engine::Ref<Ui::DateTimeCounterViewTextMonoComponent> TimeLeft;
    engine::Ref<AutoBattleDamageNumAnimationMonoComponent> EnemyDamageNum;
    engine::Ref<AutoBattleCombineCardsAnimationHandler> CombineCardsAnimationHandler;

private:
    BOOST_DESCRIBE_CLASS(AutoBattleGameSceneProvider, (),
                         (Canvas, Board, LevelRoot, TransitCurve, FogCurve, PlayerCardTargets, CardsRoot,
                          CardAttackTarget, AttackDeck, MultiplierSpins, MultiplierSpinsNotifyTarget,
                          TimeLeft, EnemyDamageNum, CombineCardsAnimationHandler),
                         (), ())
};

}
