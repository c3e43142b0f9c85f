#include "foundation/names/ConfigAssetIdentifier.hpp"
#include "foundation/math/Swizzle.hpp"
#include "foundation/math/VectorExtensions.hpp"

#include <gtest/gtest.h>

using namespace Foundation;
using engine::Vector2, engine::Vector3, engine::Vector2Int, engine::Vector3Int, engine::Vector4;
using Vectors = VectorExtensions;

TEST(VectorExtensions, WorkOnEachComponent) {
    EXPECT_EQ(Vectors::Multiply(Vector4{1, 2, 3, 4}, Vector4{2, 2, 2, 3}), (Vector4{2, 4, 6, 12}));
    EXPECT_EQ(Vectors::Divide(Vector2{1, 9}, Vector2{2, 3}), (Vector2{0.5f, 3}));
    EXPECT_EQ(Vectors::Abs(Vector3{-1, 2, -3}), Vector3(1, 2, 3));
    EXPECT_EQ(Vectors::Clamp(Vector3{0, 5, 9}, Vector3{1, 1, 8}, Vector3{4, 4, 2}), Vector3(1, 4, 2));
    const Vector3 zero, ten = Vector3::All(10), shares{-1, 0.5f, 2};
    EXPECT_EQ(Vectors::Lerp(zero, ten, shares), Vector3(0, 5, 10));
    EXPECT_EQ(Vectors::LerpUnclamped(zero, ten, shares), Vector3(-10, 5, 20));
    EXPECT_EQ(Vectors::Change3({1, 2, 3}, {}, 7), Vector3(1, 7, 3));
    EXPECT_EQ(Vectors::CalculateCenter({}), zero);
    EXPECT_EQ(Vectors::CalculateCenter({{0, 0, 0}, {2, 4, 6}}), Vector3(1, 2, 3));
}

TEST(VectorExtensions, FindPlacesInAGrid) {
    EXPECT_EQ(Vectors::Modulo({-7, 7}, 3), (Vector2Int{-1, 1}));
    EXPECT_EQ(Vectors::Modulo({-7, 7}, 0), (Vector2Int{-7, 7}));
    EXPECT_EQ(Vectors::Modulo({INT32_MIN, 7}, -1), (Vector2Int{0, 0}));
    EXPECT_EQ(Vectors::IndexToPosition({4, 3}, 9), (Vector2Int{1, 2}));
    EXPECT_EQ(Vectors::IndexToPosition({0, 3}, 9), (Vector2Int{9, 0}));
    EXPECT_EQ(Vectors::PositionToIndex({4, 3}, {1, 2}), 9);
    EXPECT_EQ(Vectors::GetSize(std::vector<std::vector<int>>(2, std::vector<int>(5))), (Vector2Int{2, 5}));
    EXPECT_EQ(Vectors::GetRandom(Vector2Int{3, 3}, true), 3);
}

TEST(VectorExtensions, StayInsideASlicedCircle) {
    struct Case {
        Vector2 Direction;
        float Slice;
        Vector2 Place;
    };
    for (const Case& each : {Case{{0, 1}, 0.5f, {0, 0}}, Case{{0, 1}, 1, {0, 2}}, Case{{0, -1}, 0, {0, -2}},
                             Case{{3, 0}, 0, {2, 0}}, Case{{0, 0}, 1, {0, 0}}}) {
        EXPECT_EQ(Vectors::ClampVerticalInsideSlicedCircle(each.Direction, each.Slice, 2), each.Place);
        EXPECT_EQ(
            Vectors::ClampHorizontalInsideSlicedCircle({each.Direction.y, each.Direction.x}, each.Slice, 2),
            Vector2(each.Place.y, each.Place.x));
    }
}

TEST(Swizzle, PutsComponentsInTheOrderOfTheName) {
    EXPECT_EQ(Vector2ToVector3::Y1X(Vector2{5, 6}), Vector3(6, 1, 5));
    EXPECT_EQ(Vector2ToVector3::Append(Vector2Int{5, 6}, 7), (Vector3Int{5, 6, 7}));
    EXPECT_EQ(Vector3ToVector2::ZX(Vector3Int{5, 6, 7}), (Vector2Int{7, 5}));
    EXPECT_EQ(Swizzle::ZZY(Vector3{5, 6, 7}), Vector3(7, 7, 6));
    EXPECT_EQ(Swizzle::X0Z(Vector3{5, 6, 7}), Vector3(5, 0, 7));
    EXPECT_EQ(Swizzle::Y1(Vector2{5, 6}), (Vector2{6, 1}));
}

TEST(ConfigAssetIdentifier, KeepsItsNumberWhenTheNameChanges) {
    ConfigAssetIdentifier identifier{.Name = "BlackjackGamePanel"};
    EXPECT_EQ(identifier.Id(), -190173401);
    identifier.SetupIdentifier();
    identifier.Name = "Table";
    EXPECT_EQ(identifier.Id(), -190173401);
}
