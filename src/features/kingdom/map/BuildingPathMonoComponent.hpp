#pragma once

#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/templates/Templates.hpp"

namespace Features::Kingdom {

// The stones between a kingdom and the next one.
class BuildingPathMonoComponent final : public engine::Component {
public:
    // Lays the way, unseen at first: on the left side for every second kingdom.
    void Construct(bool isLeft);
    void ShowPath();
    // The traveller's way; each stone appears when he has passed it.
    engine::Task<> Travel(engine::Transform& traveller, double seconds, engine::CancellationToken token);
    engine::Vector3 Start() const { return _dots.at(0)->GetTransform().Position(); }

private:
    engine::Task<> EnablePoints(engine::Ref<engine::Transform> traveller, engine::CancellationToken token);

    engine::TemplateHandle _dot;
    std::vector<engine::Vector2> _points; // of the right side
    std::vector<engine::Ref<engine::SpriteRenderer>> _dots;

    BOOST_DESCRIBE_CLASS(BuildingPathMonoComponent, (), (), (), (_dot, _points))
};

}
