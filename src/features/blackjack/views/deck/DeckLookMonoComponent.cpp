#include "features/blackjack/views/deck/DeckLookMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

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
    const bool isBehind = share >= 0.5f;
    const Vector3 angles{0, 180 * (isBehind ? share - 1 : share), 0};
    _top->SetLocalAngles(angles);
    for (const auto& card : _lowerCards | std::views::drop(1))
        card->GetTransform().SetLocalAngles(angles);
    if (isBehind)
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
