#include "features/player/PlayerStatisticPanelPresenter.hpp"

#include "features/player/PlayerStatisticStatViewMonoComponent.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

#include <fmt/format.h>

#include <algorithm>
#include <cctype>

namespace Features::Player {

using namespace engine;

namespace {

// BUILDINGS DESTROYED
std::string TitleOf(PlayerStatisticType type) {
    std::string title = NameOf(type);
    std::ranges::transform(title, title.begin(), [](unsigned char letter) {
        return letter == '_' ? ' ' : char(std::toupper(letter));
    });
    return title;
}

}

std::string PlayTimeText(std::int64_t seconds) {
    constexpr std::int64_t minute = 60, hour = 60 * minute, day = 24 * hour;
    if (seconds >= day)
        return fmt::format("{}d {}h", seconds / day, seconds % day / hour);
    if (seconds > hour)
        return fmt::format("{}h {}m", seconds / hour, seconds % hour / minute);
    if (seconds > minute)
        return fmt::format("{}m {}s", seconds / minute, seconds % minute);
    return fmt::format("{}s", seconds);
}

Task<> PlayerStatisticPanelPresenter::Initialize() {
    _subscriptions += Panel()->OpenPlayerChangerPanelButton->Clicked.Subscribe(
        [this] { _singlePanelScenarioService->OpenPanel(Global::PanelName::PlayerProfileChangerPanel); });
    for (const auto& type : TypeOf<PlayerStatisticType>().Values)
        CreateRow(PlayerStatisticType(type.Value));
    return {};
}

void PlayerStatisticPanelPresenter::CreateRow(PlayerStatisticType type) {
    auto& row = _configuration->StatisticActor.Instantiate<PlayerStatisticStatViewMonoComponent>(
        *Panel()->StatisticRoot);
    const std::int64_t count = _runtimeDataService->PlayerStatistics()[type];
    row.InitializeStat(type == PlayerStatisticType::Play_Time
                           ? PlayTimeText(count)
                           : Foundation::TextToLettersConverter::FormatWithSpace(count));
    row.InitializeTitle(TitleOf(type));
    row.InitializeIcon(_configuration->Icons.at(type));
}

}
