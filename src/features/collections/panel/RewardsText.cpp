#include "features/collections/panel/RewardsText.hpp"

#include "foundation/text/TextToLettersConverter.hpp"

#include <fmt/format.h>

namespace Features::Collections {

std::string RewardsText(const Rewards::RewardsList& rewards) {
    std::string text;
    for (const Rewards::SharedReward& reward : rewards) {
        const char* icon = dynamic_cast<const Rewards::MoneyReward*>(reward.get())    ? "icons/coin"
                           : dynamic_cast<const Rewards::EnergyReward*>(reward.get()) ? "icons/energy"
                                                                                      : "icons/gift";
        text += fmt::format("{}<sprite={}> {}", text.empty() ? "" : "   ", icon,
                            Foundation::TextToLettersConverter::FormatValue(reward->Value(), 1));
    }
    return text;
}

}
