#include "rewards/reveal/RewardGameViewsUIDecoration.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/ui/Fades.hpp"
#include "features/blackjack/INextDeckViewService.hpp"
#include "foundation/scene/Actor.hpp"

namespace Rewards {

using namespace engine;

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
    collector->UpdateCollector(); // the button may look other than when it was made
    for (const auto& [renderer, alpha] : collector->RendererCollector().SpriteRenderers)
        renderer->SetAlpha(0);
    for (const auto& [text, alpha] : collector->RendererCollector().Texts)
        text->SetAlpha(0);
}

void RewardGameViewsUIDecoration::UnFadeGameViews() const {
    const auto collector = Collector();
    if (!collector)
        return;
    const auto fadeIn = [](const auto& views) {
        for (const auto& [view, alpha] : views)
            if (view)
                FadeTo(*view, alpha, 0.1).SetId("RewardGameViewsUIDecoration");
    };
    fadeIn(collector->RendererCollector().SpriteRenderers);
    fadeIn(collector->RendererCollector().Texts);
}

}
