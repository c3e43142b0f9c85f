#include "features/blackjack/views/deck/DeckLookMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

#include <cmath>
#include <ranges>

namespace Features::BlackJack {

using namespace engine;

void DeckLookMonoComponent::OnStarted() {
    _look = _deckViewService->Look().OnValueChanged([this](const auto&) { TurnOver(); });
    Show();
}

void DeckLookMonoComponent::OnDestroyed() { _look = {}; }

void DeckLookMonoComponent::TurnOver() {
    _turn.Kill();
    _lowerCards.front()->SetSprite(_deckViewService->Look().Value().Back); // while the others cover it
    _turn = Change<float>([] { return 0.0f; }, [this](const float& share) { SetTurn(share); }, 1, 0.45)
                .SetEase(Ease::InOutSine)
                .OnKill([this] { SetTurn(1); })
                .LinkTo(Holder());
}

void DeckLookMonoComponent::SetTurn(float share) {
    // An angle would bring one half nearer to the eye, and its cards before the signs of the other.
    const Vector3 scale{std::abs(1 - 2 * share), 1, 1};
    _top->SetLocalScale(scale);
    for (const auto& card : _lowerCards | std::views::drop(1))
        card->GetTransform().SetLocalScale(scale);
    if (share >= 0.5f)
        Show();
}

void DeckLookMonoComponent::Show() {
    const SpriteHandle& back = _deckViewService->Look().Value().Back;
    for (const auto& card : _lowerCards)
        card->SetSprite(back);
    for (const auto& card : _upperCards)
        card->SetDeckTexture(back);
    _sign->ShowSign();
}

}
