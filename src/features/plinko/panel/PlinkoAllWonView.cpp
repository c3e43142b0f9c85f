#include "features/plinko/panel/PlinkoAllWonView.hpp"

#include "engine/animation/Motions.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

#include <fmt/format.h>

namespace Features::Plinko {

using namespace engine;

void PlinkoAllWonView::OnEnabled() {
    auto& balls = _wallet->EventAccount()->Balance;
    _balls = balls.OnValueChanged([this](const std::int64_t& count) { ShowWorth(count); });
    ShowWorth(balls);
}

void PlinkoAllWonView::ShowWorth(std::int64_t balls) {
    if (balls < 1)
        return _worth->SetText("");
    const std::int64_t coins = _equalityService->Swap(Rewards::EventReward(balls))->Value();
    _worth->SetText(fmt::format("When time is up, your balls become {} <sprite=icons/coin>",
                                Foundation::TextToLettersConverter::FormatValue(coins)));
}

void PlinkoAllWonView::Jump() {
    _jump.Kill(Killing::Complete);
    _jump = PunchScale(GetTransform(), Vector3::All(0.1f), 0.3, 3);
}

}
