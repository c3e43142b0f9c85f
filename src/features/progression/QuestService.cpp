#include "features/progression/QuestService.hpp"

#include "engine/drawing/Sprites.hpp"
#include "features/progression/QuestDefinitionContainer.hpp"
#include "foundation/tasks/Tell.hpp"
#include "logging/Log.hpp"

#include <ranges>

namespace Features::Progression {

std::string QuestService::GetQuestDescription(QuestType questType, int goal) const {
    const auto* row = Balance::TableOf<QuestDefinitionContainer>(*_globalBalanceService).Get(questType);
    if (!row)
        throw std::out_of_range("There is no text for the quest " + engine::NameOf(questType));
    // The text comes from the server, so it is no format text.
    constexpr std::string_view placeholder = "{0}";
    const std::string number = std::to_string(goal);
    const std::size_t divider = row->Description.find('|');
    std::string text = divider == std::string::npos ? row->Description
                       : goal == 1                  ? row->Description.substr(0, divider)
                                                    : row->Description.substr(divider + 1);
    for (auto place = text.find(placeholder); place != std::string::npos;
         place = text.find(placeholder, place + number.size()))
        text.replace(place, placeholder.size(), number);
    return text;
}

engine::SpriteHandle QuestService::GetQuestIcon(QuestType questType) const {
    const auto icon = _questIconsConfig->Icons.find(questType);
    return icon == _questIconsConfig->Icons.end() ? engine::Sprites::Get("icons/medal") : icon->second;
}

engine::Subscription QuestService::Subscribe(std::function<void(QuestType, int)> listener) {
    return _questUpdate.Subscribe([listener = std::move(listener)](QuestType type, int progressIncrease) {
        Foundation::Tell<Log::Gameplay>("Somebody doesn't count what the player has done:",
                                        [&] { listener(type, progressIncrease); });
    });
}

engine::Task<> QuestService::Warmup(engine::CancellationToken token) {
    token.ThrowIfCancelled();
    const auto icons = std::views::values(_questIconsConfig->Icons);
    engine::Sprites::Prepare(std::vector(icons.begin(), icons.end()));
    co_return;
}

}
