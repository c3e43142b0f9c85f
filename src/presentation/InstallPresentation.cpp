/*
 * Connects the presentation area to the rest of the game in three steps. AddPresentationComponents
 * makes the component classes known by name, InstallPresentation binds each service to its
 * interface, and WarmUpPresentation fetches the services from the same scope and gets them ready.
 * The components must be known before a template that names them is loaded, and the bindings must
 * be there before the warm-up asks for them.
 */
#include "presentation/InstallPresentation.hpp"

#include "engine/tasks/Together.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "presentation/bets/BetPopUpMotion.hpp"
#include "presentation/bets/BetView.hpp"
#include "presentation/components/AnimationPoolableEffect.hpp"
#include "presentation/components/AnimationRandomDelay.hpp"
#include "presentation/components/ParticlePlayer.hpp"
#include "presentation/components/ScaleAnimation.hpp"
#include "presentation/effects/DynamicEffectsService.hpp"
#include "presentation/effects/EffectsService.hpp"
#include "presentation/effects/SimpleEffectsService.hpp"
#include "presentation/flights/EventElementsMonoComponent.hpp"
#include "presentation/flights/FlyingEffectsService.hpp"
#include "presentation/icons/IconService.hpp"
#include "presentation/sounds/SoundsService.hpp"
#include "presentation/sounds/SoundsStorage.hpp"
#include "presentation/texts/DisappearingCardText.hpp"
#include "presentation/texts/DisappearingMoneyTextWithMoving.hpp"
#include "presentation/texts/DisappearingTextService.hpp"
#include "presentation/texts/DisappearingTextWithTitle.hpp"
#include "presentation/texts/DisappearingWhiteInfoText.hpp"
#include "presentation/toggles/ToggleMusicButtonMonoComponent.hpp"
#include "presentation/toggles/ToggleSoundsButtonMonoComponent.hpp"
#include "presentation/tutorial/HandAnimationMonoComponent.hpp"
#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"
#include "presentation/tutorial/TutorialFactory.hpp"
#include "presentation/tutorial/TutorialHand.hpp"
#include "presentation/tutorial/TutorialService.hpp"

namespace Presentation {

using namespace engine;

void AddPresentationComponents() {
    // Some of these classes, such as EffectPlayer and DisappearingText, have no header of their
    // own name among the includes and come in through others. A new component that templates shall
    // name has to be added to this list.
    ComponentTypes::Add<AnimationPoolableEffect, AnimationRandomDelay, BetPopUpMotion, BetView,
                        DisappearingCardText, DisappearingMoneyTextWithMoving, DisappearingText,
                        DisappearingTextWithTitle, DisappearingWhiteInfoText, EffectPlayer,
                        EventElementsMonoComponent, FlyingElementsMonoComponent, FlyingPoolableEffect,
                        HandAnimationMonoComponent, HandTransformResolverMonoComponent, ParticlePlayer,
                        ScaleAnimation, ToggleMusicButtonMonoComponent, ToggleSoundsButtonMonoComponent,
                        ToggleViewMonoComponent, TutorialHand>();
}

void InstallPresentation(Scope& scope) {
    // Each line names the class first and then the interface under which others ask for it. The
    // rest of the code can thus do without the concrete classes.
    scope.Bind<SoundsStorage, ISoundsStorage>();
    scope.Bind<SoundsService, ISoundsService>();
    scope.Bind<EffectsService, IEffectsService>();
    scope.Bind<DynamicEffectsService, IDynamicEffectsService>();
    scope.Bind<SimpleEffectsService, ISimpleEffectsService>();
    scope.Bind<FlyingEffectsService, IFlyingEffectsService>();
    scope.Bind<DisappearingTextService, IDisappearingTextService>();
    scope.Bind<IconService, IIconService>();
    scope.Bind<TutorialService, ITutorialService>();
    scope.Bind<TutorialFactory, ITutorialFactory>();
}

// This is no coroutine: everything up to the return runs during the call itself, and only the
// joined task is left to wait for. The services for sounds, dynamic effects and the tutorial get
// no call here; of the sounds and the tutorial, only the storage and the factory are warmed up.
Task<> WarmUpPresentation(Scope& scope, CancellationToken token) {
    SceneObject& canvas = scope.Get<IEffectsCanvas>().UIRoot();
    auto& texts = scope.Get<IDisappearingTextService>();
    // The texts get both the canvas and the root of its world, along with the camera service.
    texts.Init(canvas, canvas.GetWorld().Root(), scope.Get<Boot::ICameraService>());
    texts.StandardMessageSenderRegistry(TemplateHandle("presentation/Message"));
    texts.MessageWithTitleSenderRegistry(TemplateHandle("presentation/MessageWithTitle"));
    texts.MessageWhiteInfoSenderRegistry(TemplateHandle("presentation/WhiteInfoMessage"));
    // The six preparations run side by side and share one token. C++ doesn't fix the order in
    // which these arguments are evaluated, so none of them may count on another having started or
    // finished.
    return WhenAll(scope.Get<ISoundsStorage>().InitializeAndWarmup(token),
                   scope.Get<IEffectsService>().WarmUp(token),
                   scope.Get<ISimpleEffectsService>().Warmup(token),
                   scope.Get<IFlyingEffectsService>().Initialize(token),
                   scope.Get<IIconService>().Initialize(token), scope.Get<ITutorialFactory>().WarmUp(token));
}

}
