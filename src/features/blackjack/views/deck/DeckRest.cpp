#include "features/blackjack/views/deck/DeckRest.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::BlackJack {

using namespace engine;

void DeckRest::OnStarted() {
    _shade->SetAlpha(0);
    _sign->SetAlpha(0);
    _energy = _energyService->Energy().OnValueChanged([this](const auto&) { ShowState(); });
    ShowState();
}

void DeckRest::ShowState() {
    const bool isResting = _energyService->Energy().Value() <= 0;
    if (std::exchange(_isResting, isResting) == isResting)
        return;
    _fade.Kill();
    _fade = Change<float>([this] { return _sign->Alpha(); },
                          [this](const float& share) {
                              _sign->SetAlpha(share);
                              _shade->SetAlpha(_shadeAlpha * share);
                          },
                          isResting ? 1 : 0, 0.35)
                .LinkTo(Holder());
}

}
