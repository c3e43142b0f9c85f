#pragma once

#include "engine/scopes/Scope.hpp"
#include "engine/tasks/Task.hpp"

namespace Presentation {

// Lets templates name the components of effects, texts, flights and the tutorial.
void AddPresentationComponents();

// Binds all services of this area. The scope must also know the player's save service, the camera service,
// and IEffectsCanvas.
void InstallPresentation(engine::Scope& scope);

// What the game's start does step by step, at once: for places without one, such as tests. The camera and the
// canvas must be there.
engine::Task<> WarmUpPresentation(engine::Scope& scope, engine::CancellationToken token);

}
