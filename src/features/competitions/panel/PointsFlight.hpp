#pragma once

#include "engine/templates/Templates.hpp"
#include "presentation/canvas/IEffectsCanvas.hpp"

namespace Features::Competitions {

// Shows what a raid or a hunt has brought. It lives among the run's services, which know the button.
class PointsFlight final : public engine::Object {
public:
    engine::Task<> Play(engine::TemplateHandle view, int points, engine::CancellationToken token);

private:
    engine::Inject<Presentation::IEffectsCanvas> _canvas;
    engine::Inject<engine::Scope> _run;
};

}
