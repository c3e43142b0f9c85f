#pragma once

#include "engine/config/Config.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "features/progression/IKingdomAdvancementCardValueService.hpp"
#include "features/progression/advancement/KingdomAdvancementConfiguration.hpp"

namespace Features::Progression {

// One look of a card. It fills those parts that its template has.
class KingdomAdvancementCardViewMonoComponent final : public engine::Component {
public:
    // The crowns are those of the goal that this look tells.
    void UpdateView(const KingdomAdvancementCardData& cardData, int crowns);

private:
    engine::Ref<engine::Image> _icon;
    engine::Ref<engine::Text> _name, _level, _value, _goal;
    // How much of its colour the icon loses, from 0 to 1.
    float _greyness = 0;
    engine::Config<KingdomAdvancementConfiguration> _configuration;
    engine::Inject<IKingdomAdvancementCardValueService> _cardValueService;

    BOOST_DESCRIBE_CLASS(KingdomAdvancementCardViewMonoComponent, (), (), (),
                         (_icon, _name, _level, _value, _goal, _greyness))
};

}
