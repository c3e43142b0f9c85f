#include "features/blackjack/views/BlackJackViewsInstaller.hpp"

#include "engine/config/Config.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/blackjack/MultiplierUIPanelConfiguration.hpp"
#include "features/blackjack/scene/BlackJackInstaller.hpp"
#include "features/blackjack/views/bets/NextDeckButtonChangeDeckObserverMonoComponent.hpp"
#include "features/blackjack/views/bets/NextDeckViewService.hpp"
#include "features/blackjack/views/cards/AutoBattleCardViewMonoComponent.hpp"
#include "features/blackjack/views/cards/BlackJackCardDeckViewObserverMonoComponent.hpp"
#include "features/blackjack/views/cards/BlackJackCardViewAnimationMonoComponent.hpp"
#include "features/blackjack/views/cards/BlackJackCardViewMonoComponent.hpp"
#include "features/blackjack/views/cards/CardLayoutService.hpp"
#include "features/blackjack/views/cards/CardViewService.hpp"
#include "features/blackjack/views/cards/CardsFactory.hpp"
#include "features/blackjack/views/deck/BlackJackAutoRollViewMonoComponent.hpp"
#include "features/blackjack/views/deck/BlackJackDeckAutoRollAnimationMonoComponent.hpp"
#include "features/blackjack/views/deck/BlackJackDeckAutoRollColliderSizeChangerMonoComponent.hpp"
#include "features/blackjack/views/deck/BlackJackDeckPumpMonoComponent.hpp"
#include "features/blackjack/views/deck/BlackJackDeckRootPositionMonoComponent.hpp"
#include "features/blackjack/views/deck/BlackJackGameDeckCounterViewChangerMonoComponent.hpp"
#include "features/blackjack/views/deck/BlackJackGameDeckViewMonoComponent.hpp"
#include "features/blackjack/views/deck/BlackJackMaskViewMonoComponent.hpp"
#include "features/blackjack/views/deck/DeckLookMonoComponent.hpp"
#include "features/blackjack/views/deck/DeckRest.hpp"
#include "features/blackjack/views/deck/DeckView.hpp"
#include "features/blackjack/views/deck/DeckViewService.hpp"
#include "features/blackjack/views/deck/HoldRing.hpp"
#include "features/blackjack/views/energy/BlackJackEnergyViewMonoComponent.hpp"
#include "features/blackjack/views/energy/EnergyViewService.hpp"
#include "features/blackjack/views/energy/NextDeckEnergyResetCounterMonoComponent.hpp"
#include "features/blackjack/views/landing/ResourceViewForEnergyEffectMonoComponent.hpp"
#include "features/blackjack/views/landing/ResourceViewForEventBarMonoComponent.hpp"
#include "features/blackjack/views/landing/ResourceViewForEventPointsEffectMonoComponent.hpp"
#include "features/blackjack/views/landing/ResourceViewForMoneyEffectMonoComponent.hpp"
#include "features/blackjack/views/results/BlackJackDoubleEnergyAnimations.hpp"
#include "features/blackjack/views/results/BlackJackDoubleShieldAnimationMonoComponent.hpp"
#include "features/blackjack/views/results/BlackJackDoubleShieldAnimations.hpp"
#include "features/blackjack/views/results/BlackJackDoubleShieldViewMonoComponent.hpp"
#include "features/blackjack/views/results/BlackJackEnergyBonusMonoComponent.hpp"
#include "features/blackjack/views/results/GameModeStartEffect.hpp"
#include "features/blackjack/views/score/BlackJackScoreBarRewardsMonoComponent.hpp"
#include "features/blackjack/views/table/BlackJackScreen.hpp"
#include "features/blackjack/views/table/BlackJackTable.hpp"
#include "features/blackjack/views/table/TableFitter.hpp"

namespace Features::BlackJack {

using namespace engine;

void AddBlackJackViews() {
    AddBlackJackMode<InstallBlackJackViews>();
    ComponentTypes::Add<
        AutoBattleCardViewMonoComponent, BlackJackAutoRollViewMonoComponent,
        BlackJackCardDeckViewObserverMonoComponent, BlackJackDeckAutoRollColliderSizeChangerMonoComponent,
        BlackJackCardMaterialsProviderMonoComponent, BlackJackCardViewAnimationMonoComponent,
        BlackJackCardViewMonoComponent, BlackJackDeckAutoRollAnimationMonoComponent,
        BlackJackDeckPumpMonoComponent, BlackJackDeckRootPositionMonoComponent,
        BlackJackDoubleShieldAnimationMonoComponent, BlackJackDoubleShieldViewMonoComponent,
        BlackJackEnergyBonusMonoComponent, BlackJackEnergyViewMonoComponent,
        BlackJackGameDeckCounterViewChangerMonoComponent, BlackJackGameDeckViewMonoComponent,
        BlackJackGameSceneComponentsProvider, BlackJackGameScoreMonoComponent, BlackJackMaskViewMonoComponent,
        BlackJackScoreBarFillBarMonoComponent, BlackJackScoreBarRewardsMonoComponent, CardView,
        DeckLookMonoComponent, DeckRest, DeckView, HoldRing, NextDeckButtonChangeDeckObserverMonoComponent,
        NextDeckButtonViewMonoComponent, NextDeckEnergyResetCounterMonoComponent,
        NextDeckMaxMultiplierViewMonoComponent, ResourceViewForEnergyEffectMonoComponent,
        ResourceViewForEventBarMonoComponent, ResourceViewForEventPointsEffectMonoComponent,
        ResourceViewForMoneyEffectMonoComponent, ScoreBarRewardView, TableFitter>();
}

void InstallBlackJackViews(Scope& scope) {
    scope.Bind<MultiplierUIPanelConfiguration>(*Config<MultiplierUIPanelConfiguration>());
    scope.Bind<Boot::SceneService<BlackJackGameSceneComponentsProvider>,
               Boot::ISceneService<BlackJackGameSceneComponentsProvider>>(std::string("BlackJackGameScene"));
    scope.Bind<BlackJackScreen, IBlackJackScreen>(&scope);
    scope.Bind<BlackJackTable, IBlackJackTable>();
    scope.Bind<EnvironmentFactory, IEnvironmentFactory>(&scope);
    scope.Bind<BlackJackGameSceneVisualObserver>();
    scope.Bind<CardsFactory, ICardsFactory>(&scope);
    scope.Bind<CardLayoutService, ICardLayoutService>();
    scope.Bind<CardViewService, ICardViewService>();
    scope.Bind<DeckViewService, IDeckViewService>();
    scope.Bind<EnergyViewService, IEnergyViewService>();
    scope.Bind<GameScoreObserver>();
    scope.Bind<ScoreBarsObserver>();
    scope.Bind<NextDeckViewService, INextDeckViewService>();
    scope.Bind<Presentation::BetNotice>(&scope);
    scope.Bind<BlackJackAnimationsLoader>(&scope);
    scope.Bind<BlackJackCardsTweenEffects>();
    scope.Bind<BlackJackDoubleRewardAnimations>();
    scope.Bind<BlackJackDoubleEnergyAnimations, IBlackJackDoubleEnergyAnimations>();
    scope.Bind<BlackJackDoubleShieldAnimations, IBlackJackDoubleShieldAnimations>();
    scope.Bind<GameModeStartEffect, Presentation::IGameModeStartEffect>(scope.Token());
}

}
