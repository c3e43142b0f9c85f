#include "features/blackjack/views/cards/CardViewService.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Together.hpp"
#include "features/blackjack/views/cards/BlackJackCardMaterialsProviderMonoComponent.hpp"
#include "features/blackjack/views/cards/CardView.hpp"
#include "features/blackjack/views/cards/FadeFlagMonoComponent.hpp"
#include "features/blackjack/views/deck/BlackJackGameDeckCounterViewChangerMonoComponent.hpp"
#include "ui/extensions/TweenExtensions.hpp"

#include <algorithm>
#include <ranges>

namespace Features::BlackJack {

using namespace engine;
using MaterialsProvider = BlackJackCardMaterialsProviderMonoComponent;

namespace {

// Moves a look of the whole card from 0 to 1.
Tween ChangeLook(const Ref<Foundation::Actor>& card, void (*set)(MaterialsProvider&, float share),
                 double seconds) {
    const Ref<MaterialsProvider> look = card->ResolveMonoComponent<MaterialsProvider>();
    return Change<float>([] { return 0.0f; }, [look, set](const float& share) { set(*look, share); }, 1,
                         seconds)
        .LinkTo(card->Holder());
}

}

Ref<Foundation::Actor> CardViewService::SpawnCard(const CardData& cardData) {
    const Ref<Foundation::Actor> card =
        _cardsFactory->Spawn(cardData, *_sceneService->GameSceneComponentsProvider().CardsRoot);
    const auto pile = _deckViewService->DeckView()
                          ->ResolveMonoComponent<BlackJackGameDeckCounterViewChangerMonoComponent>();
    card->GetTransform().SetPosition(pile->Root().Position() + Vector3(0, 0, 11));
    card->ResolveMonoComponent<MaterialsProvider>()->SetFadeAutoTexture(0); // that sign belongs to the deck
    _views.push_back(card);
    return card;
}

void CardViewService::ReturnViewsToPool() {
    for (const auto& card : std::exchange(_views, {})) {
        if (!card)
            continue;
        card->RemoveMonoComponent<FadeFlagMonoComponent>();
        Tweens::KillOf(card->GetTransform());
        dynamic_cast<CardView&>(*card).Release();
    }
}

Task<> CardViewService::FadeAllCards(CancellationToken token) {
    std::vector<Task<>> fades;
    for (const auto& card : _views) {
        if (!card || card->ResolveMonoComponent<FadeFlagMonoComponent>())
            continue;
        card->AddMonoComponent<FadeFlagMonoComponent>();
        fades.push_back(
            ChangeLook(
                card, [](MaterialsProvider& look, float share) { look.LowerOpacity(1 - share); }, 0.15)
                .SetId("MaterialFade")
                .Wait(token));
    }
    co_await WhenAll(std::move(fades));
}

bool CardViewService::AnyCardLies() const {
    return std::ranges::any_of(_views, [](const Ref<Foundation::Actor>& card) {
        return card && !card->ResolveMonoComponent<FadeFlagMonoComponent>();
    });
}

Task<> CardViewService::MoveCardsToFold(Vector3 point, CompletionSource<> firstPumpUtc,
                                        CancellationToken token) {
    if (_views.empty())
        co_return;
    constexpr double step = 0.06;
    Tween last;
    double delay = 0;
    for (const auto& card : std::views::reverse(_views)) {
        last = FoldCard(RootOf(card), point, delay, firstPumpUtc);
        last.Wait(token);
        delay += step;
    }
    co_await last.Wait(token);
}

Tween CardViewService::FoldCard(Transform& card, Vector3 point, double delay,
                                const CompletionSource<>& landed) const {
    constexpr double duration = 0.45;
    Sequence fold;
    fold.Append(MoveTo(card, point, duration).SetEase(Ease::InQuad))
        .Join(ScaleTo(card, card.LocalScale() * 0.18f, duration).SetEase(Ease::InQuad))
        .Join(RotateLocalTo(card, {0, 0, -8}, duration)
                  .SetEase(Ease::InQuad)
                  .OnComplete([place = Ref<Transform>(card), landed] {
                      place->SetLocalRotation({});
                      landed.Complete();
                  }))
        .SetDelay(delay)
        .SetId("CardFoldAnimation")
        .LinkTo(card.Holder());
    return fold;
}

Task<> CardViewService::TremblingCards(CancellationToken token) {
    std::vector<Task<>> shakes;
    for (const auto& card : _views) {
        ChangeLook(
            card, [](MaterialsProvider& look, float share) { look.SetGreyness(share * 0.85f); }, 0.3);
        shakes.push_back(Ui::TweenExtensions::DoShakeAsync(card->GetTransform(), token, 0.3f, 0.1f, 15));
    }
    co_await WhenAll(std::move(shakes));
}

}
