#include "features/blackjack/views/deck/DeckRest.hpp"

#include "engine/animation/Motions.hpp"

#include <fmt/format.h>

namespace Features::BlackJack {

using namespace engine;

void DeckRest::OnStarted() {
    _countdown.Start(*_energyService, [this](std::optional<std::int64_t> seconds) {
        _seconds = seconds.value_or(0);
        if (_isResting) // a sign that fades keeps its last words
            ShowTime();
    });
}

void DeckRest::ShowTime() {
    _amount->SetText(fmt::format("+{}", _energyService->EnergyForTimer()));
    _time->SetText(fmt::format("{}:{:02}", _seconds / 60, _seconds % 60));
}

void DeckRest::SetResting(bool isResting) {
    if (std::exchange(_isResting, isResting) == isResting)
        return;
    if (isResting)
        ShowTime();
    for (const auto& light : _invitation)
        light->SetEnabled(!isResting);
    _fade.Kill();
    _fade = Change<float>([this] { return _sign->Alpha(); }, [this](const float& share) { SetAlpha(share); },
                          isResting ? 1 : 0, 0.35)
                .LinkTo(Holder());
}

void DeckRest::SetAlpha(float share) {
    _shade->SetAlpha(_shadeAlpha * share);
    _sign->SetAlpha(share);
    _amount->SetAlpha(share);
    _time->SetAlpha(share);
}

}
