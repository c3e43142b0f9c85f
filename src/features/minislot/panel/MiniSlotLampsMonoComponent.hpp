#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/templates/Templates.hpp"

namespace Features::MiniSlot {

// Light that runs round the machine's rim: slowly at rest, fast while the reel turns.
class MiniSlotLampsMonoComponent final : public engine::Component {
public:
    void SetFast(bool isFast) { _isFast = isFast; }

    void OnStarted() override;
    void OnUpdate() override;

private:
    engine::TemplateHandle _lampTemplate;
    std::vector<engine::Vector2> _places; // clockwise
    std::vector<engine::Ref<engine::Image>> _lamps;
    float _way = 0; // of the light, in lamps
    float _strength = 0;
    bool _isFast = false;
    BOOST_DESCRIBE_CLASS(MiniSlotLampsMonoComponent, (), (), (), (_lampTemplate, _places))
};

}
