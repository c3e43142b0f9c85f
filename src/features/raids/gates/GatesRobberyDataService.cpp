#include "features/raids/gates/GatesRobberyDataService.hpp"

#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "foundation/collections/CollectionExtensions.hpp"

namespace Features::Raids {

void GatesRobberyDataService::Begin(std::int64_t maxMoney, std::vector<float> percents, int countTaps) {
    _maxMoney = maxMoney;
    _percents = std::move(percents);
    _countTaps = countTaps;
    _countOpenedGates = 0;
    _softCurrency = 0;
    Foundation::CollectionExtensions::Shuffle(_percents);
}

std::optional<GatesRobberyDataService::Gate> GatesRobberyDataService::Open() {
    if (_countOpenedGates >= int(_percents.size()))
        return std::nullopt;
    const float percent = _percents[std::size_t(_countOpenedGates++)];
    const Gate gate{Balance::GatesRobberyRewardData::CoinsOf(percent, _maxMoney), SizeOf(percent)};
    _softCurrency += gate.CountReward;
    return gate;
}

SizeCoinsRewardType GatesRobberyDataService::SizeOf(float percent) const {
    const auto [smallest, largest] = std::ranges::minmax(_percents);
    if (percent == smallest)
        return SizeCoinsRewardType::Min;
    return percent == largest ? SizeCoinsRewardType::Max : SizeCoinsRewardType::Mid;
}

SizeCoinsRewardType GatesRobberyDataService::SizeOf(std::int64_t money, std::int64_t minimum,
                                                    std::int64_t maximum) {
    const std::int64_t third = (maximum - minimum) / 3;
    if (money < minimum || money > maximum || money <= minimum + third)
        return SizeCoinsRewardType::Min;
    return money <= minimum + 2 * third ? SizeCoinsRewardType::Mid : SizeCoinsRewardType::Max;
}

}
