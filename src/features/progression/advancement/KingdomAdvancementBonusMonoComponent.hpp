#pragma once

#include "engine/config/Config.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "features/progression/advancement/KingdomAdvancementConfiguration.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::Progression {

// What a card pays when it is reached; hidden for a card that pays nothing.
class KingdomAdvancementBonusMonoComponent final : public engine::Component {
public:
    const engine::Ref<engine::Image>& Icon() const { return _icon; }
    void Show(const KingdomAdvancementCardData& card) {
        const auto icon = _configuration->BonusIcons.find(card.RewardType);
        Holder().SetActive(icon != _configuration->BonusIcons.end());
        if (!Holder().IsActiveItself())
            return;
        _icon->SetSprite(icon->second);
        _count->SetText(Foundation::TextToLettersConverter::FormatValue(card.CountReward));
    }

private:
    engine::Ref<engine::Image> _icon;
    engine::Ref<engine::Text> _count;
    engine::Config<KingdomAdvancementConfiguration> _configuration;

    BOOST_DESCRIBE_CLASS(KingdomAdvancementBonusMonoComponent, (), (), (), (_icon, _count))
};

}
