#include "features/plinko/board/PlinkoBallMotion.hpp"

#include "foundation/math/RandomExtensions.hpp"

#include <cmath>

namespace Features::Plinko {

using namespace engine;
using Foundation::RandomExtensions;
using Markov::PlinkoBallDirectionMagnet;

namespace {

constexpr float strongestNudge = 0.8f;
constexpr float lowestSpin = 80, highestSpin = 150;
constexpr float restDistance = 0.15f;
constexpr int longestRest = int(2 / PhysicsWorld::StepSeconds);
constexpr Vector2 kick{1.5f, 3};

}

void PlinkoBallMotion::Launch() {
    Body().Launch(_body);
    Body().Push({RandomExtensions::GetRandom(-_startSway, _startSway), -_startPush});
    _steps = Holder().Parent()->Get<PhysicsWorld>()->Stepped.Subscribe([this] { WatchForRest(); });
}

void PlinkoBallMotion::Stop() {
    _steps.End();
    Body().SetEnabled(false);
}

void PlinkoBallMotion::MagnetForce(PlinkoBallDirectionMagnet direction) {
    if (direction == PlinkoBallDirectionMagnet::Default) {
        if (_countCollisions++ > 0)
            return;
        direction = RandomExtensions::GetRandom() ? PlinkoBallDirectionMagnet::Right
                                                  : PlinkoBallDirectionMagnet::Left;
    }
    const Vector2 velocity = Body().Velocity();
    const float nudge = std::min(std::abs(velocity.y), strongestNudge);
    const float side = direction == PlinkoBallDirectionMagnet::Right ? 1 : -1;
    Body().SetVelocity({velocity.x + side * nudge, velocity.y});
}

// The ball flies well before the board, so most of the push goes towards the player and is lost.
void PlinkoBallMotion::PushFrom(const SceneObject& bumper, float power) {
    const Matrix4 toBoard = GetTransform().Parent()->ToLocal();
    const Vector3 way = GetTransform().LocalPosition() - toBoard.Point(bumper.GetTransform().Position());
    if (way.Length() > 0.00001f)
        Body().Push((way / way.Length()).XY() * power);
}

void PlinkoBallMotion::Spin() { Body().SetSpin(RandomExtensions::GetRandom(lowestSpin, highestSpin)); }

void PlinkoBallMotion::WatchForRest() {
    const Vector3 place = GetTransform().LocalPosition();
    if ((place - _restPlace).Length() > restDistance) {
        _restPlace = place;
        _restSteps = 0;
    } else if (++_restSteps > longestRest) {
        _restSteps = 0;
        Rested.Raise();
        Body().Push({RandomExtensions::GetRandom() ? kick.x : -kick.x, kick.y});
    }
}

}
