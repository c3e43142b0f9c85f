#pragma once

#include "engine/scopes/Scope.hpp"
#include "engine/tasks/Task.hpp"

namespace Presentation {

// Lets templates name the components of effects, texts, flights and the tutorial.
void AddPresentationComponents();

// Binds all services of this area. The scope must also know the player's save service, the camera service,
// the game simulator, GameSpeedProxy and IEffectsCanvas.
void InstallPresentation(engine::Scope& scope);

// Loads what is shown and heard from the start; after the camera and the canvas are there.
engine::Task<> WarmUpPresentation(engine::Scope& scope, engine::CancellationToken token);

}
