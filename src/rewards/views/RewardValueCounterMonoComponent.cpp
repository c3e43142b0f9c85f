#include "rewards/views/RewardValueCounterMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Rewards {

using namespace engine;

Task<> RewardValueCounterMonoComponent::StartValueEnumerator(std::int64_t startValue,
                                                             std::int64_t targetValue, float duration,
                                                             CancellationToken token) {
    co_await CountTo(startValue, targetValue, duration, [this](std::int64_t value) { SetPointsText(value); })
        .SetEase(Ease::Linear)
        .LinkTo(*this)
        .Wait(token);
}

void RewardValueCounterMonoComponent::SetPointsText(std::int64_t targetCounter) {
    _currentCountValue = targetCounter;
    _valueText->SetText(Foundation::TextToLettersConverter::FormatWithSpace(targetCounter));
}

}
