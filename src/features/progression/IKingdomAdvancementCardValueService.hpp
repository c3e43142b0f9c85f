#pragma once

#include "features/progression/KingdomAdvancementCardData.hpp"

namespace Features::Progression {

class IKingdomAdvancementCardValueService {
public:
    virtual ~IKingdomAdvancementCardValueService() = default;
    // What the card's level is worth, such as the energy that the player can hold.
    virtual double GetCardValue(const KingdomAdvancementCardData& data) const = 0;
    // The value's text with the sign of its feature: "x5".
    virtual std::string GetTextRewardFormat(const KingdomAdvancementCardData& data,
                                            const std::string& text) const = 0;
    // Both together, as the player reads it: "+20K". Empty for a card that opens a feature.
    virtual std::string GetValueText(const KingdomAdvancementCardData& data) const = 0;
};

}
