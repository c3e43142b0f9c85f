#include "features/boosters/GoldenMadnessPanelPresenter.hpp"

#include "engine/tasks/Task.hpp"
#include "foundation/math/MathExtensions.hpp"

#include <fmt/format.h>

namespace Features::Boosters {

using engine::Task;

Task<> GoldenMadnessPanelPresenter::Initialize() {
    const float percent = _settingsData->RewardMultiplier * 100;
    Panel()->MultiplierText->SetText(
        fmt::format("{0} %", std::int64_t(Foundation::MathExtensions::RoundToEven(percent))));
    return BoosterPanelPresenter::Initialize();
}

}
