#include "engine/drawing/SkylinePacker.hpp"
#include "engine/random/Random.hpp"

#include <gtest/gtest.h>

using namespace engine;

TEST(SkylinePacker, FillsAPageWithoutOverlaps) {
    constexpr Vector2Int page{1024, 1024};
    SkylinePacker packer(page);
    std::vector<bool> isTaken(std::size_t(page.x) * page.y);
    Random random(1);
    int area = 0;
    for (int misses = 0; misses < 20;) {
        const Vector2Int size{random.Integer(8, 200), random.Integer(8, 200)};
        const auto place = packer.Place(size);
        if (!place) {
            ++misses;
            continue;
        }
        ASSERT_LE(place->x + size.x, page.x);
        ASSERT_LE(place->y + size.y, page.y);
        for (int y = place->y; y < place->y + size.y; ++y)
            for (int x = place->x; x < place->x + size.x; ++x) {
                ASSERT_FALSE(isTaken[std::size_t(y) * page.x + x]);
                isTaken[std::size_t(y) * page.x + x] = true;
            }
        area += size.x * size.y;
    }
    EXPECT_GT(area, page.x * page.y * 3 / 4);
    EXPECT_FALSE(packer.Place({1025, 8}));
}
