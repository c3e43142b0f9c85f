#pragma once

#include "engine/scene/SceneObject.hpp"
#include "engine/templates/Templates.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"
#include "presentation/canvas/IEffectsCanvas.hpp"

namespace Features::Competitions {

// The picture on a competition's button, to which its points fly.
class PointsTargetMonoComponent final : public engine::Component,
                                        public BlackJack::IResourceViewForEffectsComponent {
public:
    engine::SceneObject& Target() const override { return *_target; }
    void Play() override {}
    void ForcePlay() override {}

private:
    engine::Ref<engine::SceneObject> _target;
    BOOST_DESCRIBE_CLASS(PointsTargetMonoComponent, (), (), (), (_target))
};

// Shows what a raid or a hunt has brought. It lives among the run's services, which know the button.
class PointsFlight final : public engine::Object {
public:
    engine::Task<> Play(engine::TemplateHandle view, int points, engine::CancellationToken token);

private:
    engine::Inject<Presentation::IEffectsCanvas> _canvas;
    engine::Inject<engine::Scope> _run;
};

}
