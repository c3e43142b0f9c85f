#pragma once

#include "engine/config/Config.hpp"
#include "engine/drawing/Image.hpp"
#include "features/magicnumber/MagicNumberDataService.hpp"

namespace Features::MagicNumber {

// What each magic number looks like.
struct MagicNumberIconsConfig {
    static constexpr const char* FileName = "events/MagicNumber";

    // The medal with the number, and a hand that has it.
    std::map<int, engine::SpriteHandle> Medals, Hands;
};
BOOST_DESCRIBE_STRUCT(MagicNumberIconsConfig, (), (Medals, Hands))

// Shows the running event's number.
class MagicNumberIconView final : public engine::Component {
public:
    void OnStarted() override {
        const auto& pictures = _isHand ? _config->Hands : _config->Medals;
        if (const auto picture = pictures.find(_dataService->MagicNumber()); picture != pictures.end())
            _numberImage->SetSprite(picture->second);
    }

private:
    engine::Ref<engine::Image> _numberImage;
    bool _isHand = false;
    engine::Config<MagicNumberIconsConfig> _config;
    engine::Inject<MagicNumberDataService> _dataService;
    BOOST_DESCRIBE_CLASS(MagicNumberIconView, (), (), (), (_numberImage, _isHand))
};

}
