#pragma once

#include "engine/drawing/Image.hpp"
#include "features/eventbar/EventBarWarmupEntity.hpp"

namespace Features::EventBar {

// The event's currency.
class EventBarIconSetterUiMonoComponent final : public engine::Component {
public:
    void OnStarted() override { _image->SetSprite(_warmup->EventConfig().MiniIconSprite); }

private:
    engine::Ref<engine::Image> _image;
    engine::Inject<EventBarWarmupEntity> _warmup;
    BOOST_DESCRIBE_CLASS(EventBarIconSetterUiMonoComponent, (), (), (), (_image))
};

}
