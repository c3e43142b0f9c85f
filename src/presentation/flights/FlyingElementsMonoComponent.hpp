#pragma once

#include "engine/drawing/Drawable.hpp"
#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"
#include "engine/tasks/Task.hpp"
#include "presentation/flights/FlightPath.hpp"

#include <vector>

namespace Presentation {

// Whether the target of a flight pumps with each icon that lands.
enum class Landing { Pumps, Quiet };

// What an icon looks like on its way.
struct FlyingLook {
    engine::SpriteHandle Icon;
    // Played round and round in its place, for what turns as it flies.
    std::vector<engine::SpriteHandle> Turning;
    engine::Color Light{1, 0.85f, 0.45f, 1};
};
BOOST_DESCRIBE_STRUCT(FlyingLook, (), (Icon, Turning, Light))

// One flight of icons over the canvas. It draws them all itself and goes when the last has landed.
class FlyingElementsMonoComponent final : public engine::Drawable {
public:
    // Ends with the first landing. More reward brings more icons, up to ten bursts.
    engine::Task<> Play(engine::Ref<engine::Transform> from, engine::Ref<engine::Transform> to,
                        FlyingLook look, std::int64_t rewardValue, Landing landing);

    std::size_t IconCount() const { return _paths.size(); }
    // From its begin.
    double SecondsToLast() const { return _paths.empty() ? 0 : _paths.back().LandingTime() / _pace; }

    void OnUpdate() override;
    void Draw(engine::DrawList& list) override;

private:
    void LandThoseDue();
    void DrawIcon(engine::DrawList& list, std::size_t index) const;
    const engine::Sprite* PictureOf(std::size_t index) const;

    float _pumpScaleValue = 1.1f;
    FlightSettings _flight;
    engine::SpriteHandle _trail, _flash;

    FlyingLook _look;
    std::vector<FlightPath> _paths;
    engine::Ref<engine::Transform> _to;
    engine::Vector2 _begin, _end; // in this object's own space
    Landing _landing = Landing::Pumps;
    float _time = 0;
    float _pace = 1; // at which it began
    std::size_t _landedCount = 0;
    float _light = 0; // of the flash at the target

    BOOST_DESCRIBE_CLASS(FlyingElementsMonoComponent, (Drawable), (), (),
                         (_pumpScaleValue, _flight, _trail, _flash))
};

}
