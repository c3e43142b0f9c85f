#include "rewards/reveal/RewardGameViewsUIDecoration.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/ui/Fades.hpp"
#include "features/blackjack/INextDeckViewService.hpp"
#include "foundation/scene/Actor.hpp"

namespace Rewards {

using namespace engine;

namespace {

constexpr const char* fade = "RewardGameViewsUIDecoration";

}

Ref<Ui::RendererCollectorMonoComponent> RewardGameViewsUIDecoration::Collector() const {
    const auto& table = _gameModesService->BlackJack();
    const auto* nextDeck = table ? table->Resolve<Features::BlackJack::INextDeckViewService>() : nullptr;
    const auto actor = nextDeck ? nextDeck->NextDeckActor() : nullptr;
    return actor ? actor->ResolveMonoComponent<Ui::RendererCollectorMonoComponent>() : nullptr;
}

void RewardGameViewsUIDecoration::FadeGameViews() const {
    const auto collector = Collector();
    if (!collector)
        return;
    if (!std::exchange(collector->AreFaded, true)) {
        Tweens::Kill(fade, Killing::Complete); // the last reveal may have just ended
        collector->UpdateCollector();          // the button may look other than when it was made
    }
    const auto fadeOut = [](const auto& views) {
        for (const auto& [view, alpha] : views)
            FadeTo(*view, 0, 0.25).SetEase(Ease::InSine).SetId(fade);
    };
    fadeOut(collector->RendererCollector().SpriteRenderers);
    fadeOut(collector->RendererCollector().Texts);
}

void RewardGameViewsUIDecoration::UnFadeGameViews() const {
    const auto collector = Collector();
    if (!collector)
        return;
    collector->AreFaded = false;
    Tweens::Kill(fade); // the window may have gone at once
    const auto fadeIn = [](const auto& views) {
        for (const auto& [view, alpha] : views)
            if (view)
                FadeTo(*view, alpha, 0.1).SetId(fade);
    };
    fadeIn(collector->RendererCollector().SpriteRenderers);
    fadeIn(collector->RendererCollector().Texts);
}

}
